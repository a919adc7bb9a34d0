using Art.Theme;
using Orvex;
using QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;
using QuarnMobile.Ui.ActivityMenuComponents.RootMenu;
using QuarnMobile.Ui.ActivityMenuComponents.SnapshotBackground;
using QuarnMobile.Ui.AnimationController;
using SkiaSharp;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    /// <summary>The strip along the top of the window that belongs to the top panel.</summary>
    public const float TopPanelHeight = 136;

    public const float PictureWidth = 420;

    /// <summary>What a dialog leaves beside its picture.</summary>
    public const float PictureDialogContentWidth = PictureDialogWidth - PictureWidth - 2 * (Space.Row + Space.Margin);

    private const float DialogWidth = 800;
    private const float PictureDialogWidth = 1200;

    /// <summary>Fills the window with the club room; the content stands where its anchors hold it.</summary>
    public static Node Screen(params Node?[] content)
    {
        var inside = Box(content).Fill();
        return Menu(Box(inside).On(new Room()), .28f, clip => clip
                .Track(value => inside.alpha = value, 0, 1, ease: Ease.Out)
                .Track(value => inside.rect.anchoredPosition = new(0, value), -24, 0, ease: Ease.Out))
            .With<Canvas>(static canvas => canvas.coversScreen = true).With<RootMenuActivityMenuComponent>().With<SoftChange>();
    }

    /// <summary>Lies over other menus and lets them be seen and touched: top panels, notices, tool tips. It is there at once.</summary>
    public static Node Overlay(params Node?[] content)
        => Box(content).Fill().With<Canvas>().With<NoAnimationActivityMenuComponent>();

    /// <summary>The same, but it fades in and out.</summary>
    public static Node FadingOverlay(params Node?[] content)
    {
        var inside = Box(content).Fill();
        return Menu(Box(inside), .2f, clip => clip.Track(value => inside.alpha = value, 0, 1, ease: Ease.Linear))
            .With<RootMenuActivityMenuComponent>();
    }

    /// <summary>The room, with all panels in it, takes the colour of a season or an occasion.</summary>
    public static Node Tinted(this Node screen, SKColor room) => screen.On(new Room(room));

    /// <summary>A screen of the lobby. Title, way back and counters are the top panel's; the content has the room below it, within the margins.</summary>
    public static Node LobbyScreen(params Node?[] content) => Screen(Box(content).Fill(Space.Margin, TopPanelHeight, Space.Margin, Space.Margin));

    /// <summary>Where there is no top panel: with a title and a way back in its top left corner.</summary>
    public static Node Screen<T>(string titleKey, out T backClick, params Node?[] content) where T : class => Screen(
        Row(RoundButton(OnDark, "back").Style(LeadsBack).As(out backClick), Text(titleKey, Title)).Spacing(Space.Cards)
            .At(Anchor.TopLeft, Space.Margin, -28),
        Box(content).Fill(Space.Margin, TopPanelHeight, Space.Margin, Space.Margin));

    /// <summary>Paper over the blurred menu below it, as high as its content.</summary>
    public static Node Dialog<TClose, TBackground>(out TClose closeClick, out TBackground backgroundClick, params Node?[] content)
        where TClose : class where TBackground : class
        => Dialog(DialogWidth, out closeClick, out backgroundClick, content);

    public static Node Dialog<TClose, TBackground>(float width, out TClose closeClick, out TBackground backgroundClick, params Node?[] content)
        where TClose : class where TBackground : class
        => Dialog(Column(content).Padding(Space.Margin).Spacing(Space.Cards).Align(Anchor.TopLeft), width, out closeClick, out backgroundClick);

    /// <summary>With the thing it is about at the left, texts and choices beside it.</summary>
    public static Node PictureDialog<TClose, TBackground>(
        Rarity rarity, Node thing, out TClose closeClick, out TBackground backgroundClick, params Node?[] content)
        where TClose : class where TBackground : class
        => Dialog(BesidePicture(PictureField(rarity, thing), content), PictureDialogWidth, out closeClick, out backgroundClick);

    /// <summary>What happens below such a dialog goes on in sight.</summary>
    public static Node SeeThrough(this Node dialog) => dialog.With<SnapshotBackgroundActivityMenuComponent>(static backdrop => backdrop.backgroundImage.enabled = false);

    /// <summary>What the game has to tell the player: a picture, a title, and no way out but its own buttons.</summary>
    public static Node Notice(SKColor color, string icon, string titleKey, params Node?[] content)
        => Sheet(NoticeContent(color, icon, titleKey, content), PictureDialogWidth, out _);

    /// <summary>With a picture of its own.</summary>
    public static Node Notice(Node picture, string titleKey, params Node?[] content)
        => Sheet(BesidePicture(picture, [Text(titleKey, DialogTitle), .. content]), PictureDialogWidth, out _);

    /// <summary>What stands on a notice's paper.</summary>
    public static Node NoticeContent(SKColor color, string icon, string titleKey, params Node?[] content) => BesidePicture(
        Stack(Icon(icon, 300)).On(new PictureField(color, false, Corner.Row)).Padding(0, Space.Padding),
        [Text(titleKey, DialogTitle), .. content]);

    /// <summary>A sheet in the middle of the window, which is larger in a tall one.</summary>
    public static Node Growing(Node sheet) => Box(sheet.At(Anchor.Center)).Fill().With<SheetGrowth>();

    /// <summary>Darkens the menus below and takes their clicks.</summary>
    public static Node Veil(float strength = .82f) => Box().Fill().With<Image>(image => image.color = Palette.night.ToColor().WithAlpha(strength));

    private static Node BesidePicture(Node picture, Node?[] content) => Row(
        picture.Width(PictureWidth),
        Column(content).Padding(Space.Margin, Space.Padding).Spacing(Space.Cards).Align(Anchor.Left).Flex()).Padding(Space.Row).Stretch();

    private static Node Dialog<TClose, TBackground>(Node paper, float width, out TClose closeClick, out TBackground backgroundClick)
        where TClose : class where TBackground : class
    {
        var dialog = Sheet(paper.Add(RoundButton(Other, "close").Style(Closes).At(Anchor.TopRight, 28, 28).As(out closeClick)), width, out var background);
        Clickable(background).As(out backgroundClick);
        return dialog;
    }

    private static Node Sheet(Node paper, float width, out Node blurredMenus)
    {
        paper.On(new Paper(), true).Width(width).Fit(false).Name("Paper");
        var background = blurredMenus = Box(Veil(.62f)).Fill().Pivot(0, 1).Name("Background")
            .With<Image>(image => image.sprite = new Room().ToSprite())
            // enlarging the small blurred picture takes longer than all menus below: the result is kept
            .With<CanvasGroup>(backdrop => backdrop.isLayer = true);
        paper.As(out CanvasGroup group);
        return Menu(Box(background, Growing(paper)), .32f, clip => clip
                .Track(value => background.alpha = value, 0, 1, 0, .2f, Ease.Linear)
                .Track(value => paper.alpha = value, 0, 1, 0, .16f, Ease.Linear)
                .Track(value => paper.Scale(value), (0, .92f), (.2f, 1.03f), (.32f, 1))
                // one picture is quicker to scale than all that stands on the paper
                .Switch(isAtRest => group.isLayer = !isAtRest, .32f))
            .With<SnapshotBackgroundActivityMenuComponent>(activity => activity.backgroundImage = background.sceneObject.GetComponent<Image>()!);
    }

    private static Node Menu(Node root, float seconds, Action<Clip> animate) => root.Fill().With<Canvas>()
        .With<ClipPlayer>(player => animate(player.Add("show", seconds))).With<PingPongAnimationController>();
}
