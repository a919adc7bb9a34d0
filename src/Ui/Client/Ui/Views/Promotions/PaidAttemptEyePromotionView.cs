/*
 * Bull's eye tile for an attempt paid with tokens.
 */
namespace Client.Ui.Views.Promotions;

public class PaidAttemptEyePromotionView : BaseBullsEyePromotionView
{
    public int tokensAmount;
}
