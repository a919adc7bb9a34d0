using Client.ViewConfigs;
using Orvex;

namespace Client.ViewModels.EventTokens;

public sealed class ViewModel(
    Player.BullsEyeTokens.IModel bullsEyeFreeTokensModel, Player.BullsEyeTokens.IModel bullsEyePaidTokensModel, EventTokensViewConfig viewConfig)
{
    /// <summary>Of the bull's-eye only: the wheel's own model counts its spins.</summary>
    public int GetTokensAmount(TokenTag tokenTag) => tokenTag switch
    {
        TokenTag.BullsEyeFreeAttempt => bullsEyeFreeTokensModel.tokensAmount,
        TokenTag.BullsEyePaidAttempt => bullsEyePaidTokensModel.tokensAmount,
        _ => throw new ArgumentOutOfRangeException(nameof(tokenTag), tokenTag, null)
    };

    public Sprite GetTokenIcon(TokenTag tokenTag) => viewConfig[tokenTag].icon;

    public Sprite GetGoodIcon(TokenTag tokenTag) => viewConfig[tokenTag].goodIcon;
}
