using static com.game.consts.UIGuideConst;
using static com.game.module.main.NoticePlace;

namespace com.game.module.main;

/// <summary>
/// Every notice at the foot of the screen, by the name of its node. A feature takes its row by deriving from <see cref="NoticeButton"/> and saying
/// when it is wanted; a click follows the row's guide id unless the class opens something itself. Of the row, the first five that are wanted show.
/// </summary>
public enum Notice
{
    [Notice(Row)] reqLoveTips,
    [Notice(Row)] marryTips,
    [Notice(Row)] teamTips,
    [Notice(Row)] mpakTips,
    [Notice(Row)] pkRoomTips,
    [Notice(Row)] siegeTips,
    [Notice(Row)] museTips,
    [Notice(Row)] kingwarTips,
    [Notice(Row, Guide = UI_GUIDE_MAIL, ClosesAll = true)] mailTips,
    [Notice(Row)] hongbaoTips,
    [Notice(Row, ClosesAll = true)] flowerTips,
    [Notice(Row, ClosesAll = true)] eggsTips,
    [Notice(Row)] durable,
    [Notice(Row)] HpMpNull,
    [Notice(Row)] resolveTips,
    [Notice(Row)] sysLoveBreakTips,
    [Notice(Row)] meditationTips,
    [Notice(Row)] towerTips,
    [Notice(Row, ClosesAll = true)] gonggaoTips,
    [Notice(Row)] experienceTips,

    [Notice(Bubble, Guide = UI_GUIDE_SKILL_NORMAl, ClosesAll = true)] SkillTips,
    [Notice(Bubble)] EquipReplaceTips,
    [Notice(Bubble)] StrengthenTips,
    [Notice(Bubble)] GemTips,
    [Notice(Bubble)] RefineTips,
    [Notice(Bubble)] SoulTips,
    [Notice(Bubble)] EquipCompoundTips,
    [Notice(Bubble)] ForGingTips,
    [Notice(Bubble)] MountAdvanceTips,
    [Notice(Bubble)] MountEvolveTips,
    [Notice(Bubble)] TrumpAdvanceTips,
    [Notice(Bubble)] PetEvolveTips,
    [Notice(Bubble)] DancerAdvanceTips,
    [Notice(Bubble)] WingTips,
    [Notice(Bubble)] ShenBingTips,
    [Notice(Bubble)] SpellBookTips,
    [Notice(Bubble)] FightAwakeAdvanceTips,
    [Notice(Bubble)] ImpressTips,
    [Notice(Bubble)] ElfTips,
    [Notice(Bubble)] HalidomTips,
    [Notice(Bubble, Guide = UI_DRAGONSPIRIT)] DragonSpiritTips,
    [Notice(Bubble, Guide = UI_FAME, ClosesAll = true)] titleTips,
    [Notice(Bubble)] achieveTips,
    [Notice(Bubble)] spriteTips,
}
