/*
 * Offers the lobby's shared tool tip and the zone in which it may stand. To show one, a caller
 * first fills toolTipWidget with SetContent, which also switches it on and measures it, then works
 * out a position from that size and the allowed zone, and calls ShowToolTip. Prepare and
 * HideToolTip switch it off again. ShowExample leaves the shared one hidden and builds a separate
 * widget for each sample.
 */
using System.Numerics;
using Art.Theme;
using Client.Ui.ToolTips.Content;
using Common.Localization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips;

/// <summary>Stands over the lobby for the whole session and holds its one tool tip. Presses go through it.</summary>
[Original("Prefabs/Menus/ToolTipsMenu")]
public sealed class ToolTipsMenu : BaseMenu, IMenu
{
    private ToolTipWidget _toolTipWidget;
    private RectTransform _allowedZone;

    public ToolTipWidget toolTipWidget => _toolTipWidget;

    /// <summary>
    /// World units per local unit of the menu; callers need it to compare the widget's local size
    /// with world positions.
    /// </summary>
    public float canvasScaleFactor => engine.density;

    public void Prepare() => HideToolTip();

    /// <summary>
    /// In world units and inset from the screen by Space.Row. ShowToolTip does not check against
    /// it, so keeping the tool tip inside is left to the caller.
    /// </summary>
    public Rect GetAllowedZoneRect() => _allowedZone.worldRect;

    /// <summary>
    /// The position stays in world units, while the arrow's offset is divided into local ones: with
    /// a factor of 2 an offset of 60 becomes 30.
    /// </summary>
    public void ShowToolTip(Vector2 worldPosition, Vector2 worldArrowOffset, Direction direction)
    {
        _toolTipWidget.SetDirection(direction);
        _toolTipWidget.Show(worldPosition, worldArrowOffset / canvasScaleFactor);
    }

    public void HideToolTip() => _toolTipWidget.Hide();

    public override void ShowExample()
    {
        var text = Texts.Get("LobbySocialsToolTip");
        var title = Texts.Get("LobbySocials");
        var grid = Grid(460, 300, 3).At(Anchor.Center);
        new Node(sceneObject).Add(grid);
        HideToolTip();
        // Only the prefab of this setup is used. The words come from the context, so the key does
        // not matter, nor does the setup's own direction.
        Add(Direction.Up, new UntitledToolTipContext(text), new UntitledToolTipSetup(rect, Direction.Up, "").prefab);
        Add(Direction.Down, new TitledToolTipContext(title, text), new TitledToolTipSetup(rect, Direction.Up, "", "").prefab);
        // Uses the same content class as the sample before; the wrapped context makes its hollow
        // appear.
        Add(Direction.Left, new WrappedTitledToolTipContext(title, text, new(title, text)), new TitledToolTipSetup(rect, Direction.Up, "", "").prefab);
        Add(Direction.Right, new TitledToolTipWithIconContext(Art.Icons.Icons.Sprite("friends"), title, text), Prefab<TitledToolTipWithIconContent>());
        Add(Direction.Up, new AssistantExperienceToolTipContext(4), Prefab<AssistantExperienceToolTipContent>());
        Add(Direction.Up, new CueLevelToolTipContext(new(Palette.azure.ToColor(), Palette.violet.ToColor()), 7), Prefab<CueLevelToolTipContent>());
        // The 0 shows that the line for rare cards disappears.
        Add(Direction.Up, new PerksToolTipContext(4, 0, 1), Prefab<PerksToolTipContent>());
        Add(Direction.Up, new MatchTokensToolTipContext(5, new Views.ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(95))), Prefab<MatchTokensToolTipContent>());
        Add(Direction.Up, new FullMatchTokensToolTipContext(), Prefab<FullMatchTokensToolTipContent>());

        // Makes one more widget, so the samples stand side by side instead of replacing each
        // other's content.
        void Add(Direction direction, object context, BaseToolTipContent prefab)
        {
            grid.Add(Box(New(out ToolTipWidget widget).Scale(.8f)));
            widget.SetContent(prefab, context);
            widget.SetDirection(direction);
        }

        // For contents without a setup record of their own; rect and direction only satisfy the
        // constructor.
        T Prefab<T>() where T : BaseToolTipContent, new() => new ToolTipSetup<T>(rect, Direction.Up).prefab;
    }

    protected override Node Build() => Overlay(Box().Fill(Space.Row).As(out _allowedZone), New(out _toolTipWidget))
        .Style(ClickThrough);
}
