using Art.Icons;
using Art.Theme;
using Orvex;
using QuarnMobile.Letterforge.Helpers;

namespace Ui.Templates;

/// <summary>What tags in texts can name: all icons, and the gradients of rare things.</summary>
public static class TextTheme
{
    public static void AddTo(TextAssets assets)
    {
        Icons.AddTo(assets);
        Add(GradientNames.RareCards, Rarity.Rare);
        Add(GradientNames.EpicCards, Rarity.Epic);

        void Add(GradientName name, Rarity rarity) => assets.gradients[name.value]
            = CornerColors.Vertical(Palette.Of(rarity).Lighter(14).ToColor(), Palette.Of(rarity).ToColor());
    }
}
