namespace Currencies;

public sealed class SoftCurrency(long amount) : Currency(amount);
