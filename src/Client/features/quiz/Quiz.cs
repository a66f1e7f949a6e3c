namespace com.game.module.Quiz;

public sealed partial class QuizMode : BaseMode<QuizMode>
{
    public const byte Follows = 1;

    /// <summary>Whether the player walks after those who know the answer.</summary>
    public byte followState { get; set; }
    [Unbuilt] public bool IsReady => false;
    [Unbuilt] public bool IsStart => false;
    [Unbuilt] public const int UPDATE_ANSWER = 4;
    [Unbuilt] public uint bingoNum, wrongNum, totalGold;
}

public sealed partial class QuizControl : BaseControl<QuizControl>
{
    public void Send_46_5(byte state) => AppNet.gameNet.send(Module_46.write_46_5(state));
}
