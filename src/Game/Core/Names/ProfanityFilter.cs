using System.Text.RegularExpressions;

namespace Brackenride;

/// <summary>Takes offensive words out of other players' names.</summary>
public static class ProfanityFilter
{
    /// <summary>
    /// Separated by commas. Of two words that begin alike, the one that stands first is taken. The letters are moved by thirteen places,
    /// so that nobody has to read them by accident.
    /// </summary>
    const string Words = """
        zbgureshpx,zbgunshpx,shpx,sipx,cuhpx,sphx,s_px,s*px,s-h-p-x,fuvgurnq,fuvg,fu1g,fu!g,ohyyfuvg,nffubyr,n55ubyr,nefrubyr,nffu0yr,qhzonff,wnpxnff,nffjvcr,
        nffung,onfgneq,o@fgneq,ovgpu,o1gpu,o!gpu,ovngpu,phag,p*ag,pbpxfhpx,pbpxurnq,p0pxfhpx,qvpxurnq,q1pxurnq,qvpxsnpr,fhpxzl,qvyqb,q1yqb,chffl,ch55l,cravf,
        cra1f,intvan,int1an,obbof,o00of,gvggvrf,gvggvr,g1ggvrf,avccyr,cbea,c0ea,ce0a,uragnv,f3k,juber,ju0er,fyhg,fy*g,cebfgvghg,oybjwbo,oy0jwbo,unaqwbo,
        evzwbo,wrexbss,wnpxbss,jnax,j*ax,znfgheong,betnfz,rwnphyng,phzfubg,wvmm,rerpgvba,ohggubyr,ohggcyht,erpghz,fpebghz,grfgvpy,pyvgbevf,gj4g,obyybpx,cevpx,
        jnaxre,gbffre,qbhpur,fphzont,ergneq,e3gneq,fcnfgvp,snttbg,sntt0g,snttvg,stg,genaal,avttre,a1ttre,avtt3e,avttn,a1ttn,avddn,puvax,tbbx,fcvpx,jrgonpx,
        xvxr,enturnq,gbjryurnq,tlcb,uvgyre,u1gyre,anmv,anm1,ff88,urvyu,fjnfgvxn,xxx,juvgrcbjre,tnfpunzore,ubybpnhfg,nydnrqn,greebevfg,wvunq,crqb,c3qb,cnrqb,
        crqbcuvy,puvyqybi,zbyrfg,vaprfg,orfgvny,mbbcuvy,arpebcuvy,xvyylbhefrys,xlfabj,fhvpvq,trabpvq,pbpnvar,urebva,penpxurnq,zrguurnq,nefpuybpu,fpurvffr,
        fpurvff,svpxra,sbgmr,uherafbua,jvpufre,fpuynzcr,fpujhpugry,ahggr,zvfftroheg,zreqr,chgnva,fnybcr,pbaaneq,raphyr,raphyre,ongneq,pbhvyyr,chgb,zvreqn,
        pnoeba,craqrwb,wbqre,tvyvcbyynf,znevpba,puvatn,phyreb,pnmmb,fgebamb,inssnaphyb,chggnan,zvapuvn,zreqn,cbeen,pnenyub,ohprgn,pnoenb,xhejn,xhein,puhw,
        cvmqn,wronp,cvreqby,plxn,oylng,oylnq,cvqbe,crexryr,ivggh,fnngnan,xhfvcnn,uhben,xlecn,cnfxn,zhyxxh,uryirgr,svggn,xahyyn,snra,xnaxre,xybbgmnx,arhx,
        zbatbby,bebfch,nzpvx,fvxgve,lnenx,znqnepubq,ourapubq,puhgvln,tnnaq,chgnatvan,gnatvan,xbagby,zrzrx,atragbg,onatfng,wnaphx,frkl,nany frk,frkhny
        """;

    static readonly Regex _offensive = new(
        string.Join('|', Words.Replace("\n", "").Split(',').Select(static word => Regex.Escape(Turn(word)))),
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    /// <summary>Each word becomes a star, also within a longer one.</summary>
    public static string GetProfanityFilteredName(string name) => _offensive.Replace(name, "*");

    static string Turn(string word) => string.Create(word.Length, word, static (letters, word) =>
    {
        for (var i = 0; i < letters.Length; i++)
            letters[i] = char.IsAsciiLetterLower(word[i]) ? (char)('a' + (word[i] - 'a' + 13) % 26) : word[i];
    });
}
