namespace com.game.module.Love;

public sealed partial class LoveMode : BaseMode<LoveMode>
{
    /// <summary>What partners call each other.</summary>
    public string GetLoveCallName(LoveState state) => LanguageManager.GetWord($"LoveMode_Call{(byte)state}");
}
