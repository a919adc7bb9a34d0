/*
 * Tile for the win streak, with its finish time and the remaining streak.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

public class WinStreakPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> finishTimeProvider;
    /// <summary>
    /// Already text, whereas the remaining streak is a number.
    /// </summary>
    public string winCountText;
    public Sprite backgroundSprite;
    public int remainingStreak;
}
