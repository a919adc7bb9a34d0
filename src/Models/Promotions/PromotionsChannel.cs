using Client.Ui.Views.Promotions;
using QuarnMobile.MathHelpers;

namespace Client.Promotions;

/// <summary>Lets the banners of its providers take turns in one place of the lobby.</summary>
public sealed class PromotionsChannel
{
    private readonly List<IPromotion<BasePromotionView>> _promotions = [];
    private readonly Random _random;
    private TimeSpan _promotionTimeout;

    public PromotionsChannel(IProvider[] providers, Random random)
    {
        _random = random;
        foreach (var provider in providers)
        {
            _promotions.AddRange(provider.GetActivePromotions());
            provider.onActivated += EnablePromotion;
            provider.onDeactivated += DisablePromotion;
        }
        TryGenerateNext();
    }

    /// <summary>Another banner is to be shown, or none, or the same with other content.</summary>
    public event Action? onPromotionChanged;

    public IPromotion<BasePromotionView>? activePromotion { get; private set; }

    public void Tick(TimeSpan deltaTime)
    {
        _promotionTimeout -= deltaTime;
        if (_promotionTimeout < TimeSpan.Zero)
            TryGenerateNext();
    }

    private void EnablePromotion(IPromotion<BasePromotionView> promotion)
    {
        if (_promotions.Contains(promotion))
            throw new Exception("Attempt to enable enabled promotion") { Data = { ["PromotionType"] = promotion } };
        _promotions.Add(promotion);
        if (activePromotion == null)
            TryGenerateNext();
    }

    private void DisablePromotion(IPromotion<BasePromotionView> promotion)
    {
        if (!_promotions.Remove(promotion))
            throw new Exception("Attempt to disable disabled promotion") { Data = { ["PromotionType"] = promotion } };
        if (promotion == activePromotion && !TryGenerateNext())
            Activate(null);
    }

    /// <summary>Draws among all but the one that is shown.</summary>
    private bool TryGenerateNext()
    {
        if (_promotions.Count == 0 || _promotions is [var only] && only == activePromotion)
            return false;
        var candidates = _promotions.FindAll(promotion => promotion != activePromotion);
        var next = _random.Pick(candidates, promotion => promotion.weight);
        _promotionTimeout = next.showTime;
        Activate(next);
        return true;
    }

    private void Activate(IPromotion<BasePromotionView>? promotion)
    {
        activePromotion?.onChanged -= RaiseChanged;
        activePromotion = promotion;
        activePromotion?.onChanged += RaiseChanged;
        RaiseChanged();
    }

    private void RaiseChanged() => onPromotionChanged?.Invoke();
}
