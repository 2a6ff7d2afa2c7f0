using System.Threading.Tasks;

namespace NetWork;

/// <summary>Tries to reach a server, once a second.</summary>
sealed class Connector(ITcpOwner owner)
{
    // Seconds.
    const float TimeOut = 30, TryEvery = 1;

    Task<string?>? lookup;
    float mTryConnectTime, mTryConnectInterval = 1;
    bool isTold;

    public Tcp Tcp { get; private set; } = new() { protocol = owner };
    public string IP { get; set; } = "";
    public int Port { get; set; }

    /// <summary>Forgets an attempt that is under way.</summary>
    public void Begin()
    {
        lookup = null;
        ResetTime();
    }

    public void ResetTime() => mTryConnectTime = mTryConnectInterval = 0;

    public void OnConnected() => (mTryConnectInterval, isTold) = (0, false);

    /// <param name="deltaTime">Seconds.</param>
    /// <param name="isThere">Whether it is the right server that has the port, where another one mustn't hear anything.</param>
    /// <returns>False once half a minute has gone by.</returns>
    public bool Try(float deltaTime, ServerItem? target, Func<string, int, Task<bool>>? isThere)
    {
        if (Tcp.IsConnected()) return true;
        mTryConnectTime += deltaTime;
        if (mTryConnectTime > TimeOut)
        {
            // Also an attempt that nobody answers.
            Tcp.Disconnect();
            Begin();
            return false;
        }
        if (!Tcp.IsClosed()) return true;
        if (lookup == null)
        {
            mTryConnectInterval += deltaTime;
            if (mTryConnectInterval < TryEvery || target == null) return true;
            mTryConnectInterval = 0;
            (IP, Port) = (target.ip, target.port);
            // Beside the game: without a network it takes seconds.
            lookup = Find(isThere);
        }
        if (!lookup.IsCompleted) return true;
        var address = lookup.Result;
        lookup = null;
        if (address == null)
        {
            // Once: at the title it may be looked for all night.
            if (!isTold) Logger.PlatformLog.Write($"TryConnect Exception : no server to trust, or no address, at {IP}:{Port}");
            isTold = true;
            return true;
        }
        Tcp = new() { protocol = owner };
        Tcp.Connect(address, Port, false);
        return true;
    }

    async Task<string?> Find(Func<string, int, Task<bool>>? isThere) =>
        isThere == null || await isThere(IP, Port).ConfigureAwait(false) ? await HostAddress.FindAsync(IP).ConfigureAwait(false) : null;
}
