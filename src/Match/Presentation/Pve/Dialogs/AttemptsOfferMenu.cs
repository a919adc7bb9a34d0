using Art.Theme;
using Common.DataTypes.Pve;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>More attempts for gems, in the colour of the level's difficulty.</summary>
public abstract class AttemptsOfferMenu(string titleKey, string icon) : BaseMenu, IMenu<AttemptsOfferMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private Surface _background;
    private Text _amount;
    private Text _message;
    private GemPaymentWidget _payment;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator addAttemptsClickRegistrator => _payment.clickRegistrator;

    public void Prepare(Context context)
    {
        // the level's entry has cherry where it is very hard, which would swallow the broken heart
        var color = context.difficulty switch { LevelDifficulty.Hard => Palette.violet, LevelDifficulty.VeryHard => Palette.coral, _ => Palette.azure };
        _background.picture = new PictureField(color, false, Corner.Row);
        (_amount.text, var messageKey) = Describe(context);
        _message.text = Texts.Get(messageKey, context.purchaseAmount);
        _payment.Prepare(context.price, context.hardCurrencyAmount);
    }

    public override void ShowExample()
    {
        Prepare(new Context(6, 3, 28, LevelDifficulty.Hard, 40));
        base.ShowExample();
    }

    /// <summary>What stands under the picture, and the key of what stands beside it.</summary>
    protected abstract (string amount, string messageKey) Describe(Context context);

    protected override Node Build() => PictureDialog(Rarity.Rare,
        LevelParts.Thing(Icon(icon, 220), out _amount).Fill().As(out _background), out _closeClickRegistrator, out UiInputClickRegistrator _,
        Text(titleKey, DialogTitle),
        Text("", Message).As(out _message),
        New(() => new GemPaymentWidget("LevelPlayOn"), out _payment))
        .SeeThrough()
        // by now the level is lost anyway
        .With<CloseGuard>();

    /// <param name="hardCurrencyAmount">What the player has.</param>
    public sealed record Context(long price, int purchaseAmount, int likesAmount, LevelDifficulty difficulty, long hardCurrencyAmount);
}

[Original("Prefabs/Menus/Pve/Match/OutOfAttemptsMenu")]
public sealed class OutOfAttemptsMenu() : AttemptsOfferMenu("PveLose", "attempt won")
{
    protected override (string, string) Describe(Context context) => ($"+{context.purchaseAmount}", "LevelOutOfShotsText");
}

/// <summary>Says what a loss would cost.</summary>
[Original("Prefabs/Menus/Pve/Match/LoseApproveMenu")]
public sealed class LoseApproveMenu() : AttemptsOfferMenu("LevelLoseTitle", "heart broken")
{
    protected override (string, string) Describe(Context context) => context.likesAmount > 0 ? ($"{context.likesAmount}", "LevelLoseLikesText") : ("", "LevelLoseText");
}
