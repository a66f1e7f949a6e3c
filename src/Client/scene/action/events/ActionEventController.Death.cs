using com.game.module.Trump;
using com.world.bases.consts;

namespace com.world.bases;

// The end of a death: the scene lets the actor go, or the player is offered a way back.
public partial class ActionEventController
{
    private const string DeathSound = "1006";

    public void DeathCallBack(int type)
    {
        switch (MeControler?.GetMeVo())
        {
            case PlayerVo { Type: DisplayType.FOLLOW } follower: PlayerMgr.Instance.removeFollow(follower.Id, follower.followMasterId); break;
            case { Type: DisplayType.MONSTER } monster:
                MonsterMgr.Instance.RemoveMonster($"{monster.Id}");
                if (BossLair.IsEmpty) AppMap.HeroAi?.EndBossFight();
                break;
            case TrumpVo { Type: DisplayType.PET } pet: PetDown(pet, MeControler); break;
            case PlayerVo player: PlayerDown(player, MeControler); break;
        }
    }

    private static void PetDown(TrumpVo pet, ActionControler controler)
    {
        var master = pet.MasterVo;
        if (!MapParser.Instance.NeedSyn && master != null && master != MeVo.instance && !MapParser.Instance.IsZiFu)
        {
            ShenMoDianMode.Instance.Update(true);
            Routines.Start(null, MapControl.CheckAuthChangeTrump(master));
        }
        if (master == MeVo.instance)
        {
            TrumpControl.Instance.SendHpChange(pet.trumpId, 0);
            controler.trumpSkillController?.PetDead();
        }
        if (!controler.GoDeath.Exists) return;
        controler.Me?.GoCloth?.SetActive(false);
        controler.GoDeath.SetActive(true);
    }

    private static void PlayerDown(PlayerVo player, ActionControler controler)
    {
        PlayerFall.Tell(player, controler);
        if (player == MeVo.instance)
        {
            if (!MapMode.InStory)
            {
                SoundMgr.Instance.PlaySceneAudio(DeathSound, false);
                MapMode.Instance.RoleDeath(player.Id);
            }
            Revival.Offer();
        }
        if (!player.IsFollow() && controler.Me is PlayerDisplay display) PlayerFall.TellFights(display);
        PlayerMgr.Instance.removeFollowsByMaster(player.Id, false);
    }
}
