/** Who sees what the members say of themselves; each board has its own permissions. */
export const TimelinePermissions = {
  CAN_SEE_MY_STATUS: 'can_see_my_status',
  CAN_SEE_STATUS_INTERACT_TIMELINE: 'can_send_status_interact_timeline',
} as const;
