namespace com.game.module.Synthesis;

public sealed partial class SynthesisControl : BaseControl<SynthesisControl>
{
    /// <param name="bindFirst">Bound materials are used up first.</param>
    public void OnSynthetise(uint id, uint num, bool bindFirst) => SendOnce(Module_5.write_5_27((ushort)id, (ushort)num, bindFirst));

    /// <summary>A success speaks for itself when its goods arrive.</summary>
    private void Fun_5_27(INetData data)
    {
        var reply = data.Read<GoodsSynthetiseMsg_5_27>();
        if (!Refused(reply.code) && !reply.isSuccess) MessageManager.Show(Word("SynthesisControl_100"));
    }
}

/// <summary>A place for scripts to keep things.</summary>
public sealed class SynthesisMode : BaseMode<SynthesisMode>;
