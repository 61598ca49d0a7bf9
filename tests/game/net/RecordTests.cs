/*
 * Compares what JsonHelper writes with literal JSON, checks members of what it reads back, and
 * runs CipherHelper there and back as well as against one fixed sample. The battle profile test
 * also pins Clock, because whether a tier is kept depends on the current time.
 */
using System.Security.Cryptography;
using Newtonsoft.Json.Linq;

namespace LateInnings.Tests;

/// <summary>How records look on the wire: both sides and stored files rely on it.</summary>
public class RecordTests
{
    [Fact]
    public void Envelopes_keep_their_own_letter_case_and_put_the_verdict_last()
    {
        var joined = new ClanJoinResponse { Result = new ClanJoinResult { ClanId = 3 }, Success = true };
        var chests = new UserPvpChestResult { errorCode = "SUCCESS" };

        // Null members are written, not dropped, and an ErrorCode that was not set goes out as an
        // empty string.
        Assert.Equal("""{"Result":{"ClanId":3,"JoinedClanProfile":null},"Success":true,"ErrorCode":""}""",
            JsonHelper.SerializeObject(joined));
        Assert.Equal("""{"chestSlot":null,"success":false,"errorCode":"SUCCESS"}""", JsonHelper.SerializeObject(chests));
        Assert.Equal("{}", JsonHelper.SerializeObject(new LeaveAccountRequest()));
    }

    [Fact]
    public void Reading_forgives_letter_case_unknown_members_and_nulls()
    {
        // ACCESSTOKEN finds accessToken, the unknown member is passed over, and a null errorCode
        // leaves the empty string in place.
        var login = JsonHelper.DeserializeObject<AuthLogInResult>("""{"ACCESSTOKEN":"t","new":1,"errorCode":null}""")!;

        Assert.Equal(("t", ""), (login.accessToken, login.errorCode));
        Assert.Null(JsonHelper.DeserializeObject<AuthLogInResult>(""));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_battle_profile_is_read_with_its_odd_keys_and_only_a_tier_that_still_counts(bool isTakenApart)
    {
        // The two tier ends lie one second apart: 12:00:01 is still ahead of this noon and keeps
        // tier 5, while 12:00:00 has been reached and reads as 0.
        Clock.SetCalendar(() => new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc));
        const string text = """
            {"isHomeTeam":"True","battlePlayer":{"tier":5,"tierEndAt":"2026-05-01T12:00:01","batItems":[{"consumableItemId":9}],
             "battleDeckScore":{"battingScore":7},
             "battleDeck":{"deckPower":"40","cards":[{"battleSkill1":{"skillEffects":{"2":30}}}]}},
             "battleOpponent":{"tier":5,"tierEndAt":"2026-05-01T12:00:00"}}
            """;

        // Both ways of building the record must agree, also on the quoted "True" and "40" and on
        // consumableItemId, which lands in conumableItemId.
        var start = isTakenApart
            ? new StartBattleResult(JObject.Parse(text))
            : JsonHelper.DeserializeObject<StartBattleResult>(text)!;
        var player = start.battlePlayer!;

        Assert.True(start.IsHomeTeam);
        Assert.Equal((5, 0), (player.tier, start.battleOpponent!.tier));
        Assert.Equal((9, 7), (player.batItems![0].conumableItemId, player.BattleDeckScore!.BattingScore));
        Assert.Equal(40, player.battleDeck!.DeckPower);
        Assert.Equal(30, player.battleDeck.cards![0].battleSkill1!.skillEffects[2]);
        Assert.Null(player.battleDeck.cards[0].battleSkill2);
        Clock.SetCalendar(null);
    }

    [Fact]
    public void A_protected_text_opens_under_its_own_phrase_only()
    {
        // The third text fills one AES block of 16 bytes exactly, and the last one takes more
        // bytes than characters.
        foreach (var text in (string[])["", "abc", "sixteen letters!", "별명 ⚾"])
        {
            var hidden = CipherHelper.AESEncrypt128(text, "1234");
            Assert.NotEqual(hidden, CipherHelper.AESEncrypt128(text, "1234"));
            Assert.Equal(text, CipherHelper.AESDecrypt128(hidden, "1234"));
        }

        // Made elsewhere by the same recipe: salt 0 to 15, start vector 16 to 31.
        Assert.Equal("abc", CipherHelper.AESDecrypt128(Sample, "1234"));
        // Text too short to hold salt and start vector is a format error, while a wrong phrase
        // fails in the cipher itself, where ThrowsAny also accepts derived exceptions.
        Assert.Throws<FormatException>(() => CipherHelper.AESDecrypt128("AAAA", "1234"));
        Assert.ThrowsAny<CryptographicException>(() => CipherHelper.AESDecrypt128(Sample, "4321"));
    }

    private const string Sample = "AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8jVdd2vV8C2Zkf0q5bijb0";
}
