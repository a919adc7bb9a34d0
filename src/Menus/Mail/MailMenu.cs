/*
 * Lists the player's letters as buttons and fills a holder beside them with the open letter.
 * Prepare takes a Context, passes its state to Rebuild and then puts the list back at its top,
 * while a direct call of Rebuild leaves the scroll alone. The kind of state picks the path:
 * EmptyState clears the list and fills the holder with an empty view, NonEmptyState deals one
 * button per letter and fills the holder with the selected one. Build has to run first, because it
 * sets the fields that the other methods write to.
 */
using Art.Theme;
using Client.Ui.Views.Mail.Letters;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Mail;

/// <summary>The letters at the left, the open one beside them.</summary>
[Original("Prefabs/Menus/MailMenu")]
public sealed class MailMenu : BaseMenu, IMenu<MailMenu.Context>
{
    private LetterButtonWidget _letterButtonPrefab;
    private SceneObject _selectorTitle;
    private TextLocalization _selectorTitleText;
    private LetterContentWidgetHolder _letterContentWidgetHolder;
    private ScrollView _selectorScroll;
    private RectTransform _list;

    public interface IState;

    public LetterContentWidgetHolder letterContentWidgetHolder => _letterContentWidgetHolder;

    /// <summary>By letter key. Each refresh deals the buttons anew.</summary>
    public IReadOnlyDictionary<string, LetterButtonWidget> lettersWidgets { get; private set; }

    public void Prepare(Context context)
    {
        Rebuild(context.state);
        // Kept out of Rebuild, so a refresh of the open menu doesn't throw the player back to the
        // first letter.
        MoveScrollToTop();
    }

    public void Rebuild(IState state)
    {
        switch (state)
        {
            case EmptyState empty:
                RefreshLettersList([], selectedKey: null);
                _letterContentWidgetHolder.FillEmpty(empty.titleView);
                break;
            case NonEmptyState full:
                RefreshLettersList(full.letters, full.selectedKey);
                // A selectedKey that no letter has leaves the holder as it was, and no button is
                // marked as selected.
                if (full.letters.FirstOrDefault(letter => letter.key == full.selectedKey) is { } selected)
                    _letterContentWidgetHolder.Fill(selected, full.prefabProvider);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state));
        }
    }

    public void RefreshLettersList(BaseLetterView[] letters, string? selectedKey)
    {
        // The index ties button and letter together: with keys a, b, c and selectedKey b, the
        // button at i = 1 is the one filled as selected.
        var buttons = _list.ResizeGrid(_letterButtonPrefab, letters.Length, (button, i) => button.Fill(letters[i], letters[i].key == selectedKey));
        // Zip pairs by position, so the buttons must come back in the order of the letters.
        // ToDictionary throws on a repeated key, so keys have to be unique within one list.
        lettersWidgets = letters.Select(letter => letter.key).Zip(buttons).ToDictionary();
        // Five letters of which three are read give Format(2, 5): the unread ones first, then all.
        SetSelectorTitle(letters.Count(letter => !letter.isRead), letters.Length);
    }

    public override void ShowExample()
    {
        BaseLetterView[] letters = [LetterExamples.gift, LetterExamples.season, LetterExamples.winStreak, LetterExamples.message, LetterExamples.patchNote];
        Prepare(new Context(new NonEmptyState(letters, letters[1].key, new LetterContentWidgetPrefabProvider(engine.resources))));
        base.ShowExample();
    }

    /// <summary>
    /// Checked anew on each late update, so it follows the list as it grows or shrinks. The 1 is
    /// slack for rounding: a list of 800.5 in a view of 800 stays fixed, one of 802 scrolls.
    /// </summary>
    protected override void OnLateUpdate() => _selectorScroll.vertical = _list.size.Y > _selectorScroll.rect.size.Y + 1;

    protected override Node Build()
    {
        Original(out _letterButtonPrefab);
        return LobbyScreen(Row(
                Column(
                    Row(Pattern("MailCount", Strong, out _selectorTitleText)).Padding(Space.Row, 0).Align(Anchor.Left).As(out _selectorTitle),
                    // the room around the buttons is for their badges
                    Scroll(RectAxis.Vertical, Column().Stretch().Spacing(Space.Row).Padding(Space.Row).As(out _list), out _selectorScroll)
                        .With<SoftEnds>().Style(Well).Height(0).Flex(1, 1)).Stretch().Spacing(Space.Snug).Width(620),
                New(out _letterContentWidgetHolder))
            .Stretch().Spacing(Space.Padding).Height(900).At(Anchor.Center));
    }

    private void MoveScrollToTop() => _list.anchoredPosition = default;

    private void SetSelectorTitle(int unread, int total)
    {
        _selectorTitleText.Format(unread, total);
        // An empty mailbox hides the whole title rather than showing a count of zero.
        _selectorTitle.SetActive(total > 0);
    }

    public sealed record Context(IState state);

    public sealed record EmptyState(TitleView titleView) : IState;

    public sealed record NonEmptyState(BaseLetterView[] letters, string selectedKey, IPrefabProvider prefabProvider) : IState;
}

public sealed class LetterButtonWidget : KelvoBehavior
{
    /// <summary>
    /// These three looks are static and shared by all letter buttons, so changing one of them at
    /// run time would change every button that uses it.
    /// </summary>
    private static readonly Panel _unread = new() { color = Palette.petrol };
    private static readonly Panel _read = new();
    private static readonly Paper _selected = new(Corner.Card);

    private Image _picture;
    private Text _titleText;
    private Text _receivedUtcText;
    private TimerWidget _deleteTime;
    private UiInputClickRegistrator _clickRegistrator;
    private CounterBadgeWidget _counterBadgeWidget;
    private Surface _ground;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Fill(BaseLetterView letter, bool isSelected)
    {
        _picture.sprite = letter.titleView.sprite;
        _titleText.text = letter.localizedTitle;
        // A letter without a time of receipt clears the text, so nothing stays from an earlier
        // Fill.
        _receivedUtcText.text = letter.receivedUtc is { } received ? TimeHelpers.FormatShort(received) : "";
        _deleteTime.Show(letter.deleteTime);
        _counterBadgeWidget.SetBadge(letter.badgesCount);
        // Selection goes before the read state: an unread letter that is selected gets _selected,
        // not _unread.
        _ground.Change(isSelected ? _selected : letter.isRead ? _read : _unread, isPaper: isSelected);
    }

    protected override Node Build() => Clickable(Row(
            Box().Size(84, 84).With<Image>(image => image.keepsAspect = true).As(out _picture),
            Column(
                Text("", PosterHeading).As(out _titleText),
                Row(Text("", Small).Flex().As(out _receivedUtcText), New(out _deleteTime))).Stretch().Spacing(Space.Tiny).Width(0).Flex(),
            New(out _counterBadgeWidget)))
        .Padding(Space.Cards, 0).Spacing(Space.Cards).Height(124).As(out _ground).As(out _clickRegistrator);
}
