/*
 * Shows one collection at full size: the rack in the middle over the episode's landscape, and a
 * panel at the right with number, progress and reward. Prepare takes a Context and passes the
 * collection to the same widgets that its card uses, here larger and with badges. The reward is
 * made of two parts: _goodCard shows the good, and _rewardCard, built around it, shows the state
 * and takes the click.
 */
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.EpisodeBallsCollectionReward;
using Client.Ui.Views.Pve.EpisodeBallsCollections;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.EpisodeBallsCollections;

[Original("Prefabs/Menus/PveEpisodeBallsCollectionDetailsMenu")]
public sealed class PveEpisodeBallsCollectionDetailsMenu : BaseMenu, IMenu<PveEpisodeBallsCollectionDetailsMenu.Context>
{
    private EpisodeBackgroundWidget _backgroundWidget;
    private EpisodeBallsCollectionDeckWidget _deckWidget;
    private PveEpisodeBallsCollectionProgressWidget _progressWidget;
    private TextLocalization _episodeNumber;
    private RewardCard _rewardCard;
    private UniversalGoodCardWidget _goodCard;

    public IClickRegistrator rewardClickRegistrator => _rewardCard.clickRegistrator;
    /// <summary>
    /// Set in Build, because it needs the rectangle of the reward card; null before that.
    /// </summary>
    public GoodToolTipSetup rewardToolTip { get; private set; }

    public void Prepare(Context context)
    {
        var (collection, reward) = context;
        _backgroundWidget.Refresh(new EpisodeBackgroundWidget.Context(collection.active, collection.coverBackground, collection.character, collection.backgoundGradient));
        _episodeNumber.Format(collection.order + 1);
        _deckWidget.Refresh(collection);
        _progressWidget.Refresh(collection);
        _goodCard.Fill(reward.good);
        // Collected is asked first and wins: with both flags set the card shows Collected, and
        // with neither it shows Locked.
        _rewardCard.Show(reward.collected ? RewardLook.Collected : reward.readyToCollect ? RewardLook.ReadyToCollect : RewardLook.Locked);
    }

    public override void ShowExample()
    {
        // Takes the second example, so at least two must exist. The badge count is dropped, as
        // this menu shows none.
        var (collection, reward, _) = PveExamples.collections.collections[1];
        Prepare(new(collection, reward));
        base.ShowExample();
    }

    protected override Node Build()
    {
        // Made before the screen, since the tooltip needs its node; the same node is then placed
        // last in the panel.
        var reward = RewardCard.Around(out _rewardCard, New(static () => new UniversalGoodCardWidget(.9f, isBare: true), out _goodCard)).Height(RoadSlot.CardHeight);
        rewardToolTip = new(reward.rect, Direction.Left);
        _rewardCard.answersAfterwards = true;
        return Screen(
            Landscape(New(static () => new EpisodeBackgroundWidget(560, .16f), out _backgroundWidget)),
            WithinMargins(
                New(static () => new EpisodeBallsCollectionDeckWidget(176, hasBadges: true), out _deckWidget).At(Anchor.Center),
                Panel(Pattern("PveEpisodeNumber", Title, out _episodeNumber), Text("PveCollectionHint", Body), New(out _progressWidget), reward)
                    .Stretch().Spacing(Space.Row).Padding(Space.Padding).At(Anchor.Right).Width(400).Fit(false)));
    }

    /// <summary>
    /// What the card's context holds, less the badge count.
    /// </summary>
    public sealed record Context(CollectionView collectionView, CollectionRewardView collectionRewardView);
}
