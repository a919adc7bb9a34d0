using Client.Ui.Views.Promotions;
using Client.ViewConfigs;

namespace Client.Promotions;

public interface IPromotion<out TView> where TView : BasePromotionView
{
    /// <summary>Its view would be another one now.</summary>
    event Action? onChanged;

    TimeSpan showTime { get; }
    int weight { get; }

    TView GetView();
}

public interface IProvider
{
    event Action<IPromotion<BasePromotionView>>? onActivated;
    event Action<IPromotion<BasePromotionView>>? onDeactivated;

    IPromotion<BasePromotionView>[] GetActivePromotions();
}

/// <summary>A banner. Where a feature has one at most, it is its own provider.</summary>
public abstract class BasePromotionProvider(BasePromotion config) : IPromotion<BasePromotionView>, IProvider
{
    private bool _isActive;

    public event Action? onChanged;
    public event Action<IPromotion<BasePromotionView>>? onActivated;
    public event Action<IPromotion<BasePromotionView>>? onDeactivated;

    public TimeSpan showTime => TimeSpan.FromSeconds(config.showTimeSeconds);
    public int weight => config.weight;

    public abstract BasePromotionView GetView();

    public IPromotion<BasePromotionView>[] GetActivePromotions() => _isActive ? [this] : [];

    /// <summary>To be called at the start, and whenever the feature has changed.</summary>
    protected void Refresh(bool isActive)
    {
        if (_isActive == isActive)
            onChanged?.Invoke();
        else
            ((_isActive = isActive) ? onActivated : onDeactivated)?.Invoke(this);
    }
}
