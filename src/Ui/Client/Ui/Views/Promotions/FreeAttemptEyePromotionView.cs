/*
 * Bull's eye tile for a free attempt, so no token amount.
 */
namespace Client.Ui.Views.Promotions;

public class FreeAttemptEyePromotionView : BaseBullsEyePromotionView;
