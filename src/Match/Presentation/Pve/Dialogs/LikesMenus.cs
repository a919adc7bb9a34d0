using Art.Table;
using Art.Theme;
using Client.Core.Forfeits;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>What has earned likes in this level, and what could.</summary>
[Original("Prefabs/Menus/Pve/Match/LikesMenu")]
public sealed class LikesMenu : BaseMenu, IMenu<LikesMenu.Context>
{
    private const float Width = 1080;
    private const int MostRowsInView = 6;

    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundCloseClickRegistrator;
    private RectTransform _achievementsRoot;
    private LayoutElement _list;
    private LikesAchievementWidget _achievementPrefab;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator backgroundCloseClickRegistrator => _backgroundCloseClickRegistrator;

    public void Prepare(Context context)
    {
        var views = context.likesAchievementViews;
        _achievementsRoot.ResizeGrid(_achievementPrefab, views.Length, (row, i) => row.Prepare(views[i]));
        _list.preferredHeight = Math.Min(views.Length, MostRowsInView) * (LikesAchievementWidget.Height + Space.Snug) - Space.Snug;
    }

    public override void ShowExample()
    {
        Prepare(new Context([new("Bank shot", "The ball comes off a cushion", 2, 10, FineShot.bank.ToSprite()), new("Carom", "The cue ball comes off another ball", 0, 0, FineShot.carom.ToSprite())]));
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _achievementPrefab);
        return Dialog(Width, out _closeClickRegistrator, out _backgroundCloseClickRegistrator,
            Text("LevelLikesTitle", DialogTitle),
            Text("LevelLikesText", Message),
            Scroll(RectAxis.Vertical, Column().Spacing(Space.Snug).Stretch().As(out _achievementsRoot), out _).With<SoftEnds>().Flex().As(out _list));
    }

    public sealed record Context(LikeAchievementView[] likesAchievementViews);
}

public sealed class LikesAchievementWidget : KelvoBehavior
{
    public const float Height = 96;

    private Image _picture;
    private Text _name;
    private Text _description;
    private Text _achievementCount;
    private Text _likesCount;

    public void Prepare(LikeAchievementView view)
    {
        _picture.sprite = view.picture;
        _name.text = view.name;
        _description.text = view.description;
        _achievementCount.text = $"x{view.achievementCount}";
        _likesCount.text = $"{view.likesCount}";
    }

    protected override Node Build() => ListRow(
        Box().Size(FineShot.Width, FineShot.Height).As(out _picture),
        Column(Text("", Strong).As(out _name), Text("", Small).As(out _description)).Align(Anchor.Left).Flex(),
        Text("", RowNumber).As(out _achievementCount),
        Amount("heart", out _likesCount, RowNumber).Align(Anchor.Right).Width(120)).Padding(Space.Row, 0, Space.Padding, 0).Height(Height);
}

/// <summary>Says what giving up costs.</summary>
[Original("Prefabs/Menus/Pve/Match/ForfeitConfirmMenu")]
public sealed class ForfeitConfirmMenu : BaseMenu, IMenu<ForfeitConfirmMenu.Context>, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private UiInputClickRegistrator _confirmClickRegistrator;
    private Text _message;
    private SceneObject _likesAmountPanel;
    private Text _likesAmount;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;
    public IUiInputClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    public void Prepare(Context context)
    {
        _message.text = Texts.Get(context.isInRace ? "LevelForfeitRaceText" : "LevelForfeitText");
        _likesAmountPanel.SetActive(context.totalLikesAmount > 0);
        _likesAmount.text = $"{context.totalLikesAmount}";
    }

    public override void ShowExample()
    {
        Prepare(new Context(28, true));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("LevelForfeitTitle", DialogTitle),
        Text("", Message).As(out _message),
        ForfeitParts.Losses(Text("LevelYouWillLose", Strong), Spacer(), Amount("heart", out _likesAmount, ForfeitParts.Loss)).As(out _likesAmountPanel),
        ForfeitParts.Choice(out _confirmClickRegistrator));

    public sealed record Context(int totalLikesAmount, bool isInRace);
}
