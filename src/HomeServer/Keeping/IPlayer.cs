namespace HomeServer;

/// <summary>Somebody who plays, as far as those below the towns must know: whose things are kept, and who is told what has changed.</summary>
interface IPlayer
{
    int Uid { get; }
    Character Character { get; set; }
    void Send<T>(T record) where T : IMessage<T>;
}
