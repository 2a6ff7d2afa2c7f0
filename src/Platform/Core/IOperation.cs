namespace Platform.Core;

/// <summary>Work that goes on over frames. A routine that yields it resumes once it is done.</summary>
public interface IOperation
{
    bool Done { get; }
    /// <summary>0 to 1.</summary>
    float Progress { get; }
}
