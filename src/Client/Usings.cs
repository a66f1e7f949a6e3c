global using com.game;
global using com.game.Public.core;
global using com.game.Public.UICommon;
global using com.game.account;
global using com.game.consts;
global using com.game.data;
global using com.game.manager;
global using com.game.module.Confirm;
global using com.game.module.SystemSetting;
global using com.game.module.Waiting;
global using com.game.start;
global using com.game.utils;
global using com.game.vo;
global using com.net;
global using com.world.bases;
global using Lanternvale.Engine;
global using Lanternvale.Engine.UI;
global using PCustomDataType;
global using Proto;
global using Timer = Lanternvale.Engine.Timer;

// What pieces of equipment give of each attribute: an amount and a share.
global using GearSums = System.Collections.Generic.SortedDictionary<com.game.consts.PropertyConst, com.game.Public.core.Tuple_Old<int, uint>>;

// What a dialog calls: on a button, and when nobody pressed one in time.
global using ClickCallback = System.Action;
global using ClosedCallback = System.Action;
