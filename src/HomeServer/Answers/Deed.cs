using Google.Protobuf.Reflection;

namespace HomeServer;

/// <summary>Does what a player asks and answers with a result. What it writes is on the disk before the answer leaves, and only if it succeeds.</summary>
abstract class Deed<TAsk, TReply>(Database database) : LastingAnswer<TAsk>
    where TAsk : class, IMessage<TAsk>, new()
    where TReply : class, IMessage<TReply>, new()
{
    readonly FieldDescriptor result = new TReply().Descriptor.Fields.InDeclarationOrder().First(field => field.Name is "Result" or "result" or "ErrorCode");

    /// <summary>An answer with what it repeats of the request.</summary>
    protected abstract TReply Echo(TAsk ask);

    /// <param name="reply">Takes what else there is to tell.</param>
    protected abstract ErrorCode Do(Player player, TAsk ask, TReply reply);

    /// <summary>Follows a success that is kept.</summary>
    protected virtual void Done(Player player, TAsk ask) { }

    protected sealed override void Take(Player player, TAsk ask)
    {
        var reply = Echo(ask);
        var code = ErrorCode.Fail;
        var isKept = database.Change(() => (code = Do(player, ask, reply)) == ErrorCode.Success);
        if (!isKept && code == ErrorCode.Success) code = ErrorCode.Fail;
        if (code == ErrorCode.Success) Done(player, ask);
        else
            reply = Echo(ask);
        result.Accessor.SetValue(reply, (int)code);
        player.Send(reply);
    }
}
