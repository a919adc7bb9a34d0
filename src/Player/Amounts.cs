using System.Numerics;

namespace Client.Player;

internal static class Amounts
{
    /// <summary>The amount after a pushed change. One below zero means that we and the server disagree, so the session must end.</summary>
    public static T Change<T>(string moduleName, T amount, T delta) where T : INumber<T> => amount + delta >= T.Zero
        ? amount + delta
        : throw new Exception($"{moduleName}: invalid subtract value") { Data = { ["CurrentAmount"] = amount, ["ChangeAmount"] = delta } };
}
