/*
 * Marks the free spin wheel attempt by type alone, without data.
 */
namespace Client.Ui.Views.Events;

public class FreeAttemptSpinWheelCardView : SpinWheelEventCardView;
