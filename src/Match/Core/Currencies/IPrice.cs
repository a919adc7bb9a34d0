using Common.Core.Configuration;

namespace Prices;

public interface IPrice
{
    string GetLetterforgeSprite(CoreConfiguration configuration);
}
