namespace QuarnMobile.Network.Application;

public interface IEndpoint
{
    IEnumerable<uint> methodHashes { get; }
    string GetMethodName(uint hash);
}
