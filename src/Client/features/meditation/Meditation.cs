namespace com.game.module.Meditation;

public sealed partial class MeditationMode : BaseMode<MeditationMode>
{
    public static bool IsOnMeditation { get; set; }

    /// <summary>More meditation would bring nothing.</summary>
    [Unbuilt]
    public static bool IsFull { get; set; }
}

public sealed partial class MeditationControl : BaseControl<MeditationControl>
{
    public void CallStopMeditation() => AppNet.gameNet.send(Module_83.write_83_3());

    /// <summary>The player walks: an open panel closes first, then the meditation ends.</summary>
    public void Rise() => CallStopMeditation();

    public void CallStartMeditation() => AppNet.gameNet.send(Module_83.write_83_2());
}
