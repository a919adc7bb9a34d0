using Common.Logic.Player.HardToSoftExchangeRate;

namespace Client.DataModels.Shop.Currency;

/// <summary>What chips cost in gems.</summary>
public sealed class CurrencyDataModel(Player.SoftCurrencyBuyer.HardSlots.IModel hardSlotsModel, Player.Currency.IModel hardCurrencyModel)
{
    public bool HardSlotIsAvailable(int slotIndex) => hardCurrencyModel.amount >= hardSlotsModel.slots[slotIndex].price;

    public long CalculateExchangePrice(long softAmount) =>
        Helpers.GetExchangePrice(
            Array.ConvertAll(hardSlotsModel.slots, slot => new Helpers.SoftPrice { softAmount = slot.softAmount, hardAmount = slot.price }), softAmount);
}
