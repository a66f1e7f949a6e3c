namespace com.world.bases;

/// <summary>A player as others see it, with all that hangs about the name.</summary>
public abstract partial class PlayerDisplay : ActionDisplay
{
    public PlayerVo? playerVo => Vo as PlayerVo;

    /// <summary>Builds the body anew, into another shape or back.</summary>
    public abstract void ChangeBody(PlayerVo vo, bool changeBody, int triggerType, uint attackRadio);

    /// <summary>Where the name hangs; nothing before the model is there.</summary>
    public abstract SceneObject? InitNameObj();

    public abstract void SetAtips(byte achieveLvl);
    public abstract void SetCollect(uint collect);
    public abstract void SetHook(bool on);
    public abstract void SetLoveName(string? name);
    public abstract void SetMedal(uint medalID);
    public abstract void SetMeditationEffect();
    public abstract void SetScore(uint score);
    public abstract void SetTitleId(List<uint>? list);
    public abstract void SetVip(byte vip);
}
