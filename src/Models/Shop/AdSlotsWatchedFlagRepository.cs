namespace Client.DataModels.Shop.Currency;

/// <summary>Whether the player has looked at the ad slots since one last became ready.</summary>
public sealed class AdSlotsWatchedFlagRepository
{
    public AdSlotsWatchedFlagRepository(Player.SoftCurrencyBuyer.AdSlots.IEvents events) => events.onBecomeReady += _ => Set(false);

    public event Action? onFlagChanged;

    public bool isWatched { get; private set; }

    public void SetWatched() => Set(true);

    private void Set(bool value)
    {
        if (isWatched == value)
            return;
        isWatched = value;
        onFlagChanged?.Invoke();
    }
}
