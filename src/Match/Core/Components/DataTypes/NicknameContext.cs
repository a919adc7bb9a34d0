/*
 * Carries a nickname and its premium mark; value is null until assigned.
 */
namespace Common.Core.Components.DataTypes;

public class NicknameContext
{
    public string value = null!;
    public bool isPremium;
}
