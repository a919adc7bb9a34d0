namespace Currencies;

public sealed class HardCurrency(long amount) : Currency(amount);
