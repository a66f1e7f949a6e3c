namespace com.game.module.FiveRefine;

// For scripts: the keeper itself in the place of its portrait. The list clips it, and the stage drops one that comes too late.
public sealed partial class FiveRefineItem
{
    public void InitMonster(uint monsterId)
    {
        Show("head", false);
        Show("juesebg", true);
        Get<ModelStage>("juesebg").StandMonster(monsterId, tint: RefineVo?.wave > RefineVo?.waveSum ? new Color(0.5f, 0.5f, 0.5f) : null);
    }
}
