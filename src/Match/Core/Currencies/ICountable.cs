namespace Countables;

public interface ICountable
{
    long GetAmount();
}
