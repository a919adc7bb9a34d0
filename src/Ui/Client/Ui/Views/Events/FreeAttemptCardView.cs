/*
 * Marks the free bull's-eye attempt by type alone, without data.
 */
namespace Client.Ui.Views.Events;

public class FreeAttemptCardView : BullsEyeEventCardView;
