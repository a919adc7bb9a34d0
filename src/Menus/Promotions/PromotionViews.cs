/*
 * Carries the data of one lobby banner to PromotionLooks.Of, which PromotionsWidget calls in
 * Prepare and Show to turn a view into a PosterLook. The classes have no behaviour: the runtime
 * type of a view tells which promotion it is, and its public fields hold what that type needs
 * besides. Two abstract bases group the bull's-eye and the wheel promotions. No constructor asks
 * for the fields, so whoever creates a view must set them before handing it over.
 */
using Orvex;

namespace Client.Ui.Views.Promotions;

/// <summary>A tile in the carousel of the lobby.</summary>
public abstract class BasePromotionView;

public abstract class BaseBullsEyePromotionView : BasePromotionView;

public abstract class BaseSpinWheelPromotionView : BasePromotionView;

public class BankruptcyOfferPromotionView : BasePromotionView
{
    /// <summary>
    /// A provider and not a fixed value, so a countdown can go on reading it after the view was
    /// made.
    /// </summary>
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class BasicWheelPromotionView : BaseSpinWheelPromotionView
{
    public int ticketsCount;
}

public class CoreParametersBoostersOfferPromotionView : BasePromotionView
{
    public Sprite background;
}

public class FirstIapGiftPromotionView : BasePromotionView
{
    public bool isReached;
}

public class FreeAttemptEyePromotionView : BaseBullsEyePromotionView;

public class FreeBasicWheelPromotionView : BaseSpinWheelPromotionView;

public class HardOfferPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class PaidAttemptEyePromotionView : BaseBullsEyePromotionView
{
    public int tokensAmount;
}

public class PremiumWheelPromotionView : BaseSpinWheelPromotionView
{
    public int ticketsCount;
}

public class ProgressionOfferPromotionView : BasePromotionView
{
    public Sprite offerBackground;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class SoftCurrencyAdPromotionView : BasePromotionView;

public class StarterPackPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

public class TimeOfferPromotionView : BasePromotionView
{
    public string localizedKey;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public string offerKey;
    public Sprite sprite;
}

public class UnavailableEyePromotionView : BaseBullsEyePromotionView;

public class UnavailableWheelPromotionView : BaseSpinWheelPromotionView;

public class VipBrawlPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> finishTimeProvider;
    public Sprite backgroundSprite;
}

public class WaitForRotationPromotionView : BaseBullsEyePromotionView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}

public class WaitForRotationWheelPromotionView : BaseSpinWheelPromotionView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}

public class WinStreakPromotionView : BasePromotionView
{
    public IDynamicDataProvider<TimeSpan> finishTimeProvider;
    /// <summary>
    /// A finished text, unlike remainingStreak, which is a bare number.
    /// </summary>
    public string winCountText;
    public Sprite backgroundSprite;
    /// <summary>
    /// Already filled when the view is created; assign it only where another logo is wanted.
    /// </summary>
    public string logo = Art.Events.EventLook.ember.logo;
    public int remainingStreak;
}
