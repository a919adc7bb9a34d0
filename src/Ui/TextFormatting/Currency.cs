namespace TextFormatting;

public enum Currency
{
    Soft,
    Hard,
}
