/*
 * Builds and fills the sheets that show a mail letter. The base class puts the title picture over
 * the content, its generic subclass adds title, time and scrolling words for one view type, and
 * the rewards class adds the goods and the claim row. Concrete widgets compose these in Build
 * through Sheet, Letter or RewardsLetter, which also assign the inherited fields. Where a widget
 * overrides Fill, it calls base.Fill first, and a letter with rewards ends with FillRewards.
 */
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Mail.Letters;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Client.Ui.Mail.LetterContentWidgetPrefabProvider;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Mail;

/// <summary>A sheet of paper below the picture of its kind.</summary>
public abstract class BaseLetterContentWidget : KelvoBehavior
{
    private TitleImageWidget _titleImageWidget;

    public TitleImageWidget titleImageWidget => _titleImageWidget;

    /// <summary>
    /// Creates the title image widget, so a Build that doesn't go through here leaves
    /// titleImageWidget null and breaks Fill.
    /// </summary>
    protected Node Sheet(params Node?[] content) => Column(
            New(out _titleImageWidget),
            Column(content).Stretch().Padding(Space.Padding, Space.Row).Spacing(Space.Row).Align(Anchor.Top).Flex(1, 1))
        .On(new Paper(), true).Padding(Space.Row).Stretch().Size(1180, 900);
}

public abstract class BaseLetterContentWidget<T> : BaseLetterContentWidget where T : BaseLetterView
{
    private Text _titleText;
    private Text _timeText;
    private RectTransform _words;

    /// <summary>
    /// Needs a letter with a titleView. Without a receivedUtc the time is set to an empty text,
    /// which clears that of an earlier letter.
    /// </summary>
    public virtual void Fill(T letter)
    {
        titleImageWidget.Fill(letter.titleView);
        _titleText.text = GetTitle(letter);
        _timeText.text = letter.receivedUtc is { } received ? TimeHelpers.FormatShort(received) : "";
        // Scrolls the words back to the start, in case an earlier letter left them moved.
        _words.anchoredPosition = default;
    }

    /// <summary>
    /// Called by Fill; a view whose title arrives as a key overrides it.
    /// </summary>
    protected virtual string GetTitle(T letter) => letter.localizedTitle;

    /// <summary>
    /// The words scroll in the height that the heading and the nodes in below leave over, so a long
    /// text doesn't push the claim row off the sheet.
    /// </summary>
    protected Node Letter(Node words, params Node[] below) => Sheet(
    [
        Row(Text("", Title).Flex().As(out _titleText), Text("", Small).As(out _timeText)).Spacing(Space.Cards),
        Scroll(RectAxis.Vertical, Column(words).Stretch().As(out _words), out _).With<SoftEnds>().Height(0).Flex(1, 1),
        .. below
    ]);
}

/// <summary>
/// Not generic, so code can reach the goods and the claim button without knowing the view type.
/// </summary>
public interface IRewardsLetterContent
{
    SummaryWidget summaryWidget { get; }
    IClickRegistrator consumeClickRegistrator { get; }
}

/// <summary>A letter with goods to take.</summary>
public abstract class RewardsLetterContentWidget<T> : BaseLetterContentWidget<T>, IRewardsLetterContent where T : BaseLetterView
{
    private SummaryWidget _summaryWidget;
    private SceneObject _claimButtonContainer;
    private SceneObject _claimedGo;
    private UiInputClickRegistrator _consumeClickRegistrator;

    public SummaryWidget summaryWidget => _summaryWidget;
    public IClickRegistrator consumeClickRegistrator => _consumeClickRegistrator;

    protected void FillRewards(T letter, BaseGoodView[] goodViews)
    {
        _claimButtonContainer.SetActive(letter.isClaimable);
        // Three outcomes: claimable shows the button; not claimable with goods shows the claimed
        // mark; not claimable without goods, as in patch notes that bring none, shows neither.
        _claimedGo.SetActive(!letter.isClaimable && goodViews.Length > 0);
        // SetCollected runs for claimable letters too, with false, so the containers get their
        // state either way.
        foreach (var container in _summaryWidget.Fill(goodViews, prepareAnimation: letter.revealsRewards))
            container.SetCollected(!letter.isClaimable);
    }

    /// <summary>
    /// The claim button fills two fields, one for clicks and one to hide it. The row's fixed height
    /// keeps the layout still when the button gives way to the mark.
    /// </summary>
    protected Node RewardsLetter(Node words) => Letter(
        words,
        New(static () => new SummaryWidget(.78f), out _summaryWidget).Style(Well).Flex(),
        Row(
            Button(Receive, "LetterClaim").Width(360).As(out _consumeClickRegistrator).As(out _claimButtonContainer),
            Row(Check(), Text("LetterClaimed", Strong)).Spacing(Space.Snug).As(out _claimedGo)).Height(70));
}

public sealed class TitleImageWidget : KelvoBehavior
{
    private const float Height = 164;

    private Surface _ground;
    private Image _titleImage;

    public void Fill(TitleView title)
    {
        _ground.picture = new PictureField((SKColor)title.color, false, Corner.Row);
        _titleImage.sprite = title.sprite;
    }

    protected override Node Build()
        => Box(Box().Fill(Space.Snug).With<Image>(image => image.keepsAspect = true).As(out _titleImage)).Height(Height).As(out _ground);
}

/// <summary>
/// Has no view type, as there is no letter: LetterContentWidgetHolder fills just its title image.
/// </summary>
public sealed class EmptyContentWidget : BaseLetterContentWidget
{
    protected override Node Build() => Sheet(
        Spacer(), Row(Icon("lamp", 380)), Text("MailEmptyTitle", Title).Style(Centered), Text("MailEmptyText", Message).Style(Centered), Spacer());
}

[Original($"{LetterContentWidgetPrefabsPath}/InfoMessageLetterContentWidget")]
public sealed class InfoMessageLetterContentWidget : BaseLetterContentWidget<InfoMessageLetterView>, IExample
{
    private Text _messageText;

    public override void Fill(InfoMessageLetterView letter)
    {
        base.Fill(letter);
        _messageText.text = letter.message;
    }

    public void ShowExample() => Fill(LetterExamples.message);

    protected override Node Build() => Letter(Column(Text("", Message).As(out _messageText), Row(Icon("lamp", 460))).Stretch().Spacing(Space.Padding));
}

[Original($"{LetterContentWidgetPrefabsPath}/GoodAccrualLetterContentWidget")]
public sealed class GoodAccrualLetterContentWidget : RewardsLetterContentWidget<GoodAccrualLetterView>, IExample
{
    private Text _messageText;

    public override void Fill(GoodAccrualLetterView letter)
    {
        base.Fill(letter);
        _messageText.text = letter.message;
        FillRewards(letter, letter.goodViews);
    }

    public void ShowExample() => Fill(LetterExamples.gift);

    protected override Node Build() => RewardsLetter(Text("", Message).As(out _messageText));
}

[Original($"{LetterContentWidgetPrefabsPath}/PatchNotesLetterContentWidget")]
public sealed class PatchNotesLetterContentWidget : RewardsLetterContentWidget<PatchNotesLetterView>, IExample
{
    private Text _descriptionText;

    public override void Fill(PatchNotesLetterView letter)
    {
        base.Fill(letter);
        _descriptionText.text = Texts.Get(letter.contentDescriptionLocalizeKey);
        // Null goods hide the summary, and button and mark stay hidden as well, because
        // isClaimable is then false and the array passed on is empty. An empty array in the letter
        // itself would keep the summary visible.
        summaryWidget.sceneObject.SetActive(letter.goodViews != null);
        FillRewards(letter, letter.goodViews ?? []);
    }

    public void ShowExample() => Fill(LetterExamples.patchNote);

    /// <summary>
    /// Takes the place of localizedTitle, which this widget doesn't show.
    /// </summary>
    protected override string GetTitle(PatchNotesLetterView letter) => Texts.Get(letter.contentTitleLocalizeKey);

    protected override Node Build() => RewardsLetter(Text("", Message).As(out _descriptionText));
}

[Original($"{LetterContentWidgetPrefabsPath}/SeasonLetterContentWidget")]
public sealed class SeasonLetterContentWidget : RewardsLetterContentWidget<SeasonRewardsLetterView>, IExample
{
    /// <summary>
    /// Keeps the pattern into which Fill puts the season's title.
    /// </summary>
    private TextLocalization _descriptionText;

    public override void Fill(SeasonRewardsLetterView letter)
    {
        base.Fill(letter);
        _descriptionText.Format(letter.localizedSeasonTitle);
        FillRewards(letter, letter.goodViews);
    }

    public void ShowExample() => Fill(LetterExamples.season);

    protected override Node Build() => RewardsLetter(Pattern("FinishedSeasonLetterText", Message, out _descriptionText));
}

[Original($"{LetterContentWidgetPrefabsPath}/WinStreakLetterContentWidget")]
public sealed class WinStreakLetterContentWidget : RewardsLetterContentWidget<WinStreakRewardsLetterView>, IExample
{
    /// <summary>
    /// The words are fixed in Build, so a letter changes just the heading, the title picture and
    /// the goods.
    /// </summary>
    public override void Fill(WinStreakRewardsLetterView letter)
    {
        base.Fill(letter);
        FillRewards(letter, letter.goodViews);
    }

    public void ShowExample() => Fill(LetterExamples.winStreak);

    protected override Node Build() => RewardsLetter(Text("FinishedWinStreakLetterText", Message));
}
