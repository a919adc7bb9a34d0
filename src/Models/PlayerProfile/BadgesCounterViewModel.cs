using Client.Player;
using Client.Ui.Views.Badges;
using Client.Ui.Views.PlayerProfile;
using Client.ViewModels.Badge;

namespace Client.ViewModels.PlayerProfile;

/// <summary>The news behind the player's name: avatars not yet seen, and answers from support.</summary>
public sealed class BadgesCounterViewModel
{
    public BadgesCounterViewModel(GlobalContext globalContext, IPlayer player)
    {
        supporticoBadgesCounter = new SupporticoBadgesCounter(globalContext.supporticoModel, globalContext.supporticoEvents);
        avatarsBadgeCounter = new AvatarsBadgesCounter(player.avatarsCollectionModel, player.avatarsCollectionEvents);
        playerProfileBadgeCounter = new BadgesCounter(avatarsBadgeCounter, supporticoBadgesCounter);
    }

    public IBadgesCounter supporticoBadgesCounter { get; }
    public IBadgesCounter avatarsBadgeCounter { get; }
    public IBadgesCounter playerProfileBadgeCounter { get; }

    public BadgesCounterView GetView() => new() { avatarBadgesCount = avatarsBadgeCounter.GetCount(), supporticoBadgesCount = supporticoBadgesCounter.GetCount() };
}

internal sealed class SupporticoBadgesCounter(Services.Supportico.IModel model, Services.Supportico.IEvents events) : IBadgesCounter
{
    public event Action? onCountChanged
    {
        add => events.onUpdatesCountChanged += value;
        remove => events.onUpdatesCountChanged -= value;
    }

    public BadgesCount GetCount() => new() { primaryNotificationsCount = model.updatesCount };
}

internal sealed class AvatarsBadgesCounter : IBadgesCounter
{
    private readonly Player.AvatarsCollection.IModel _model;

    public AvatarsBadgesCounter(Player.AvatarsCollection.IModel model, Player.AvatarsCollection.IEvents events)
    {
        _model = model;
        events.onAvatarsWatched += _ => onCountChanged?.Invoke();
        events.onOwnedAvatarAdded += _ => onCountChanged?.Invoke();
    }

    public event Action? onCountChanged;

    public BadgesCount GetCount() => new() { primaryNotificationsCount = _model.unwatchedAvatarKeys.Count };
}
