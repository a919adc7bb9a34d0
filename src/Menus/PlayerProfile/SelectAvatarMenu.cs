using Art.Theme;
using Client.Ui.Goods;
using Common.AvatarProvider;
using Common.AvatarWidget;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SelectAvatarMenu;

/// <summary>All avatars that the player owns, to choose from.</summary>
[Original("Prefabs/Menus/SelectAvatarMenu")]
public sealed class SelectAvatarMenu : ClosableMenu, IMenu<SelectAvatarMenu.Context>
{
    private const int Columns = 6;
    private const float Cell = 168;

    private SelectAvatarWidget _avatarWidgetPrefab;
    private RectTransform _avatarsAnchor;
    private ScrollView _scroll;

    public IReadOnlyDictionary<IAvatarProvider, SelectAvatarWidget> avatarWidgets { get; private set; }

    public void Prepare(Context context)
    {
        var avatars = context.availableAvatars;
        var widgets = _avatarsAnchor.ResizeGrid(_avatarWidgetPrefab, avatars.Count, (widget, i) =>
        {
            widget.SetAvatar(avatars[i]);
            widget.SetSelected(avatars[i] == context.selectedAvatar);
            widget.SetUnwatched(context.unwatchedAvatars.Contains(avatars[i]));
        });
        avatarWidgets = avatars.Zip(widgets).ToDictionary();
        // half a row shows that there are more
        var rows = Math.Min(MathF.Ceiling((float)avatars.Count / Columns), 3.5f);
        _scroll.GetOrAdd<LayoutElement>().preferredHeight = rows * (Cell + Space.Row) + Space.Row;
        _avatarsAnchor.anchoredPosition = default;
    }

    public override void ShowExample()
    {
        IAvatarProvider[] avatars = [.. "fox bear panda cat rabbit penguin koala pig frog".Split(' ').Select(GoodExamples.Avatar)];
        Prepare(new Context(avatars[0], avatars[^2..], avatars));
        base.ShowExample();
    }

    protected override Node Build()
    {
        Original(out _avatarWidgetPrefab);
        return Dialog(Columns * (Cell + Space.Row) + Space.Row + 2 * Space.Margin,
            Text("SelectAvatarTitle", DialogTitle),
            Scroll(RectAxis.Vertical, Grid(Cell, Cell, Columns).Spacing(Space.Row).Padding(Space.Row).Align(Anchor.TopLeft).As(out _avatarsAnchor), out _scroll)
                .Style(Well).Flex());
    }

    public sealed record Context(IAvatarProvider? selectedAvatar, IReadOnlyList<IAvatarProvider> unwatchedAvatars, IReadOnlyList<IAvatarProvider> availableAvatars);
}

public sealed class SelectAvatarWidget : KelvoBehavior
{
    private AvatarWidget _avatarWidget;
    private UiInputClickRegistrator _buttonClickRegistrator;
    private Surface _frame;
    private SceneObject _selectedGo;
    private SceneObject _newBadge;

    public IClickRegistrator selectAvatarClickRegistrator => _buttonClickRegistrator;

    public void SetAvatar(IAvatarProvider avatarProvider) => _avatarWidget.SetAvatar(avatarProvider);

    public void SetSelected(bool isSelected)
    {
        _selectedGo.SetActive(isSelected);
        _frame.picture = new AvatarFrame(isSelected ? Palette.fern : Palette.ivory);
    }

    public void SetUnwatched(bool isUnwatched) => _newBadge.SetActive(isUnwatched);

    protected override Node Build() => Clickable(Box(
            New(out _avatarWidget).Fill(10),
            Check(52).At(Anchor.BottomRight).As(out _selectedGo),
            Ribbon(Palette.coral, "GoodNew").At(Anchor.Bottom, 0, -Space.Small).As(out _newBadge)))
        .As(out _frame).As(out _buttonClickRegistrator);
}
