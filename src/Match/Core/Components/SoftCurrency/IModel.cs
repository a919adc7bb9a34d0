/*
 * Gives read access to the amount, which can't be set through here.
 */
namespace Common.Core.Components.SoftCurrency;

public interface IModel
{
    long amount { get; }
}
