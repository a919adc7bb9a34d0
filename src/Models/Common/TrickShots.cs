/*
 * Maps four trick shots to localization keys and returns the text; another value throws, so a new
 * shot needs its own case here.
 */
using Common.DataTypes;

namespace Client.ViewModels.TrickShots;

public sealed class ViewModel(QuarnMobile.Localization.IModel localizationModel)
{
    public string GetTrickShotLocalizedName(TrickShot trickShot) => localizationModel.GetText(trickShot switch
    {
        TrickShot.CaromShot => "CoreCaromShot",
        TrickShot.KissShot => "CoreKissShot",
        TrickShot.KickShot => "CoreKickShot",
        TrickShot.BankShot => "CoreBankShot",
        _ => throw new ArgumentOutOfRangeException(nameof(trickShot))
    });
}
