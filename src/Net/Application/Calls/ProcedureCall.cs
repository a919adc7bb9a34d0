namespace QuarnMobile.Network.Application.Calls;

/// <param name="id">None for an unreliable call, which is never answered.</param>
internal sealed record ProcedureCall(int? id, uint methodNameHash, bool withResult, object?[] args);
