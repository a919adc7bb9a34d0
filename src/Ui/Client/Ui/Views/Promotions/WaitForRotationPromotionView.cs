/*
 * Bull's eye tile that counts down to the next rotation.
 */
namespace Client.Ui.Views.Promotions;

public class WaitForRotationPromotionView : BaseBullsEyePromotionView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}
