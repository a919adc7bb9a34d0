/*
 * Offers a pack of reactions by key alone, without listing its contents.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class ReactionsPackClientGood : IClientGood
{
    public required string packKey;
}
