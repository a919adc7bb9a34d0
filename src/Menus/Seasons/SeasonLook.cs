using Art.Seasons;
using Art.Theme;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>All that tells one season's screens from another's.</summary>
/// <param name="poster">Its colour; the room has the same hue.</param>
public sealed record SeasonLook(SKColor poster, Art.Seasons.Garland garland)
{
    public static readonly SeasonLook market = Of(Palette.season, color => new Lantern(color), Palette.coral, Palette.honey, Palette.cherry.Lighter(10));
    public static readonly SeasonLook frost = Of(Palette.challenge, color => new Snowflake(color), new(0xFF9FD4FF), Palette.cream, new(0xFFC2B5FF));
    public static readonly SeasonLook garden = Of(new(0xFF2C5228), color => new Blossom(color), new(0xFFF79AB5), Palette.cream, new(0xFFFFC98A));
    public static readonly SeasonLook harbour = Of(new(0xFF70303A), color => new Lifebuoy(color), Palette.coral, Palette.azure, Palette.brass);

    public Sprite emblem { get; } = garland.first.ToSprite();
    public Room room => new((Oklch.From(poster) with { lightness = 31, chroma = .06f }).ToColor());

    private static SeasonLook Of(SKColor poster, Func<SKColor, Art.Icons.Icon> paint, SKColor first, SKColor second, SKColor third) =>
        new(poster, new(paint(first), paint(second), paint(third)));
}

/// <summary>A season by its look, name and number, if that is known.</summary>
public sealed record SeasonHeading(SeasonLook look, string localizedTitle, int? seasonNumber);

/// <summary>A screen in the room of a season, under its garland.</summary>
public abstract class BaseSeasonMenu : BaseMenu
{
    private Surface _room;
    private Surface _garland;

    protected void Decorate(SeasonLook look)
    {
        _garland.picture = look.garland;
        _room.Change(look.room, isPaper: false);
    }

    protected Node SeasonScreen(params Node?[] content) =>
        Screen([Box().At(Anchor.Top).Size(820, 128).With<Surface>(surface => surface.raycastTarget = false).As(out _garland), .. content]).As(out _room);
}

/// <summary>The emblem, name and number of a season.</summary>
/// <param name="isNarrow">The number stands below the name, where the garland leaves no room beside it.</param>
public sealed class HeaderWidget(bool isNarrow) : KelvoBehavior
{
    private Image _icon;
    private Text _titleText;
    private TextLocalization _numberText;

    public void Fill(SeasonHeading heading)
    {
        (_icon.sprite, _titleText.text) = (heading.look.emblem, heading.localizedTitle);
        _numberText.sceneObject.SetActive(heading.seasonNumber != null);
        _numberText.Format(heading.seasonNumber);
    }

    protected override Node Build()
    {
        Node[] texts = [Text("", CardTitle).As(out _titleText), Pattern("SeasonNumber", Strong, out _numberText).Style(Faint)];
        return Row([Box().Size(64, 64).As(out _icon), .. isNarrow ? [Column(texts).Align(Anchor.Left)] : texts]).Spacing(Space.Row);
    }
}
