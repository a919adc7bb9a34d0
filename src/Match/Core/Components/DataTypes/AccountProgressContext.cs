/*
 * Carries the account's level index, which is 0 until someone sets it.
 */
namespace Common.Core.Components.DataTypes;

public class AccountProgressContext
{
    public int levelIndex;
}
