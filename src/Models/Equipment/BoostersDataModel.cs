using Client.Player;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;

namespace Client.DataModels.CoreParametersBoosters;

/// <summary>Where a booster can be had right now.</summary>
public sealed class DataModel(IPlayer player)
{
    public static bool IsBoosterInGood(string boosterKey, IClientGood? clientGood) =>
        clientGood is CoreParametersBoosterClientGood booster && booster.boosterKey == boosterKey;

    public BoosterAvailableLocation GetBoosterAvailableLocation(string boosterKey)
    {
        var location = BoosterAvailableLocation.None;
        if (player.coreParametersBoostersBuyerModel.coreParametersBoostersSales.Any(sale => sale.boosterKey == boosterKey))
            location |= BoosterAvailableLocation.Shop;
        return location;
    }
}
