namespace TextFormatting;

public enum Position
{
    Prefix,
    Postfix,
}
